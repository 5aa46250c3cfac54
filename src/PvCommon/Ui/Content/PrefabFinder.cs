using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Finds a control's templates, with a table that is made once for each list of them.</summary>
internal sealed class PrefabFinder(IContentFactory factory)
{
    private IReadOnlyList<Template>? _prefabs;
    private IReadOnlyDictionary<string, Template> _table = null!;

    /// <summary>The template for the object's type or for the nearest of its base types, else the default one.</summary>
    public Template? Find(object data)
    {
        if (_prefabs != factory.ContentPrefabs)
        {
            _table = factory.CreatePrefabTables();
            _prefabs = factory.ContentPrefabs;
        }

        for (var type = data.GetType(); type is not null && type != typeof(object); type = type.IsValueType ? null : type.BaseType)
        {
            if (_table.TryGetValue(type.Name, out var template))
            {
                return template;
            }
        }

        return factory.ContentPrefab;
    }

    public void Add(Template template)
    {
        if (factory.ContentPrefab is null)
        {
            factory.ContentPrefab = template;
        }
        else
        {
            factory.ContentPrefabs = [.. factory.ContentPrefabs, template];
        }
    }
}
