using System.Runtime.CompilerServices;
using PvCommon.Audio;

namespace Pelvane.Gloamvale.ResourceModel;

/// <summary>All music of the game.</summary>
public static class Musics
{
    public const string RootPath = "Musics/";
    public const float Volume = 0.4f;

    public static IPlayList BgmNormal { get; } = Create("20170429_Gloamvale_1st_Dungeon");

    public static IPlayList BgmIce { get; } = Create("20170614_Gloamvale_Ice");

    public static IPlayList BgmVolcano { get; } = Create("20170615_Gloamvale_Volcano");

    public static IPlayList BgmForest { get; } = Create("20170829_Gloamvale_Dungeon2");

    public static IPlayList BgmRemains { get; } = Create("20171118_Gloamvale_Remains");

    public static IPlayList BgmSatanCastle1 { get; } = Create("SatanStage_1");

    public static IPlayList BgmSatanCastle2 { get; } = Create("SatanStage_2");

    public static IPlayList BgmBoss { get; } = Create("20180325_Gloamvale_Boss");

    /// <summary>Started by hand when the player enters a monster house.</summary>
    public static IPlayList BgmEnemyHouse { get; } = Create("20170830_Gloamvale_MonsterHouse");

    public static IPlayList BgmTitle { get; } = Create("20170606_Gloamvale_Title");

    public static IPlayList BgmHome { get; } = Create("20170612_Gloamvale_Home");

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
