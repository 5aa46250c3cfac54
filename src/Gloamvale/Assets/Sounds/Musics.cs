using System.Runtime.CompilerServices;
using PvCommon.Audio;

namespace Pelvane.Gloamvale.ResourceModel;

/// <summary>All music of the game.</summary>
public static class Musics
{
    public const string RootPath = "Musics/";
    public const float Volume = 0.4f;

    public static IPlayList BgmNormal { get; } = Create("dungeon");

    public static IPlayList BgmIce { get; } = Create("ice");

    public static IPlayList BgmVolcano { get; } = Create("volcano");

    public static IPlayList BgmForest { get; } = Create("forest");

    public static IPlayList BgmRemains { get; } = Create("remains");

    public static IPlayList BgmSatanCastle1 { get; } = Create("satan-castle-1");

    public static IPlayList BgmSatanCastle2 { get; } = Create("satan-castle-2");

    public static IPlayList BgmBoss { get; } = Create("boss");

    /// <summary>Started by hand when the player enters a monster house.</summary>
    public static IPlayList BgmEnemyHouse { get; } = Create("monster-house");

    public static IPlayList BgmTitle { get; } = Create("title");

    public static IPlayList BgmHome { get; } = Create("home");

    public static IPlayList GetPlayList(DungeonBgmType bgmType) => bgmType switch
    {
        DungeonBgmType.Ice => BgmIce,
        DungeonBgmType.Volcano => BgmVolcano,
        DungeonBgmType.Forest => BgmForest,
        DungeonBgmType.SatanCastle1 => BgmSatanCastle1,
        DungeonBgmType.SatanCastle2 => BgmSatanCastle2,
        DungeonBgmType.Remains => BgmRemains,
        DungeonBgmType.Boss => BgmBoss,
        _ => BgmNormal,
    };

    private static PlayList Create(string file, [CallerMemberName] string name = "") => new(AudioCategories.Bgm)
    {
        Name = name,
        Tracks = { new Track(RootPath + file, Volume, TimeSpan.Zero, LoopCount.Infinity) },
    };
}
