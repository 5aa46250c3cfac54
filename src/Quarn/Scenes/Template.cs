namespace Quarn;

/// <summary>Builds copies of a subtree. Components wake when the whole copy is built, with their values in place.</summary>
public sealed class Template(string name, Func<QuarnObject> build)
{
    [ThreadStatic]
    private static int _buildsRunning;

    public string Name { get; } = name;

    internal static bool IsBuilding => _buildsRunning > 0;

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
