namespace InGame;

/// <summary>Numbers of the tables that the program knows by heart.</summary>
public static class DungeonDefine
{
    /// <summary>The products that are the brave ones' headgear.</summary>
    public static int[] BraveHeadgearProductMasterIds => [7094, 7095, 7096, 7097];
}
