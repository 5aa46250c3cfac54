namespace InGame;

/// <summary>Things that do nothing.</summary>
public static class Stubs
{
    public static void Nop()
    {
    }

    public static class EmptyArray<T>
    {
        public static readonly T[] Value = [];
    }
}
