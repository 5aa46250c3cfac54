namespace Quarn;

/// <summary>Builds copies of a subtree. Components wake when the whole copy is built, with their values in place.</summary>
public sealed class Template(string name, Func<QuarnObject> build)
{
    [ThreadStatic]
    private static int _buildsRunning;

    public string Name { get; } = name;

    /// <summary>The class of the component that leads each copy, known before there is one; null when nobody named it.</summary>
    public Type? ComponentType { get; private init; }

    internal static bool IsBuilding => _buildsRunning > 0;

    /// <summary>A template whose factory returns the component that leads the copy.</summary>
    public static Template For<T>(string name, Func<T> build)
        where T : QuarnBehaviour => new(name, () => build().Object) { ComponentType = typeof(T) };

    /// <summary>A new copy at the root of the world. Its components are awake when this returns.</summary>
    public QuarnObject Instantiate()
    {
        QuarnObject copy;
        _buildsRunning++;
        try
        {
            copy = build();
        }
        finally
        {
            _buildsRunning--;
        }

        if (!IsBuilding)
        {
            copy.FinishConstruction();
        }

        return copy;
    }
}
