namespace PvCommon;

/// <summary>Shared boxes: writing their value changes it for everybody.</summary>
public static class Box
{
    public static readonly Box<bool> True = new(true);

    public static readonly Box<bool> False = new(false);
}
