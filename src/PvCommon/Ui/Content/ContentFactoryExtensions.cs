using System.Numerics;
using System.Runtime.CompilerServices;
using PvCommon.Support.Quarn;
using Quarn;

namespace PvCommon.UI.Controls;

public static class ContentFactoryExtensions
{
    /// <summary>The typed templates by the simple names of the types that they show.</summary>
    public static IReadOnlyDictionary<string, Template> CreatePrefabTables(this IContentFactory factory)
    {
        if (factory.ContentPrefabs.Contains(null))
        {
            throw new InvalidOperationException("All Contents in ContentPrefabs must not be null");
        }

        return factory.ContentPrefabs.ToDictionary(static template => template.GetDataContextType().Name);
    }

    internal static QuarnObject CreateView(this Template template, QuarnObject container)
    {
        var view = template.Create(container);
        view.Transform.LocalPosition = Vector3.Zero;
        view.Transform.LocalScale = Vector3.One;
        return view;
    }

    private static Type GetDataContextType(this Template template)
    {
        // The class alone gives the answer, so no copy has to be built for it.
        var view = template.ComponentType is { IsAbstract: false } type ? RuntimeHelpers.GetUninitializedObject(type) : null;
        return (view as IDataContextType)?.DataContextType
            ?? throw new InvalidOperationException("Missing IDataContextType in " + template.Name);
    }
}
