/*
 * Merges the effect tables into one and turns every entry, the separate fire breath and the status
 * marks into products. Products pairs each asset path with an output name and a callback, so a
 * sprite is built and finished only when that callback gets its texture.
 */
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Sheets;

namespace Gloamvale.Content.Pictures.Effects;

/// <summary>Everything that flashes, smokes or sparkles in the dungeon, by its name.</summary>
internal static class Effects
{
    /// <summary>
    /// The tables share one set of keys: a name found in two of them makes this constructor throw.
    /// </summary>
    public static readonly Dictionary<string, Func<AnimatedSprite>> All = new(
        [.. Blows.All, .. Blasts.All, .. Charms.All, .. Elements.All, .. Slashes.All, .. Gates.All]);

    public static IEnumerable<Product> Products(string fingerprint)
    {
        return
        [
            .. All.SelectMany(effect => Sprite($"kinemora/effect_specials/prefab/effect_{effect.Key}", effect.Key, effect.Value)),
            .. Sprite("kinemora/effect_specials/effect_firebreath_control", "firebreath", Elements.Breath),
            .. StatusMarks.All.SelectMany(mark => Sprite($"kinemora/effect_status/prefab/effect_status_{mark.Key}", "status_" + mark.Key, mark.Value)),
        ];

        IEnumerable<Product> Sprite(string asset, string name, Func<AnimatedSprite> make) =>
            PictureProducts.Animated(asset, $"kinemora/effects/{name}", fingerprint, texture => make().Finish(texture));
    }
}
