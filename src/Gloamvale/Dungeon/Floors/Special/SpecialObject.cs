namespace InGame;

/// <summary>Something of a kind on a floor that is drawn in the code. Its cell counts within the drawing.</summary>
internal readonly record struct SpecialObject(int Id, int Row, int Col)
{
    /// <summary>An enemy that is awake where others sleep.</summary>
    public bool IsAwake { get; init; }
}
