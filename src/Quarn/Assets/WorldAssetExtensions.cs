namespace Quarn;

public static class WorldAssetExtensions
{
    extension(World world)
    {
        /// <summary>What the program itself brings, such as templates made by code.</summary>
        public AssetBundle Resources => world.Get<AssetBundle>();
    }
}
