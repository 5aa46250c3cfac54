using PvCommon.Randoms;

namespace InGame;

public static class Dirs
{
    /// <summary>A new array on every call, which the caller may change.</summary>
    public static Dir[] All => [Dir.N, Dir.NE, Dir.E, Dir.SE, Dir.S, Dir.SW, Dir.W, Dir.NW];

    public static Dir[] RandomDirs(RandomBase random) => All.InplaceShuffle(random);

    public static Dir RandomDir(RandomBase random) => All.Choose(random);
}
