namespace InGame;

public static class Global
{
    /// <summary>Where the sprites of the dungeon live unless they are given another place.</summary>
    public static Transform? KinemoraView { get; set; }
}
