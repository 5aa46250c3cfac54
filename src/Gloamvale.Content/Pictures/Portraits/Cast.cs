/*
 * Maps each actor number to a portrait with its own framing and turns the whole table into
 * products. The portraits are set up once, when the class is first used, while the painting itself
 * sits in the Draw method that is handed to each sheet.
 */
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Folk;
using Gloamvale.Content.Pictures.Heroes;
using Gloamvale.Content.Pictures.Monsters;
using Gloamvale.Content.Pictures.Sheets;

namespace Gloamvale.Content.Pictures.Portraits;

/// <summary>Everyone who speaks, by the number of the actor.</summary>
internal static class Cast
{
    /// <summary>
    /// Entries without an initializer keep the framing that Portrait sets by default. Keys must be
    /// unique, or one of the two entries silently replaces the other.
    /// </summary>
    private static readonly Dictionary<int, Portrait> Actors = new()
    {
        [1] = new(new Hero()),
        [2] = new(Fairy.Red) { Bottom = 0.02f, Zoom = 560 },
        [3] = new(Fairy.Blue) { Bottom = 0.02f, Zoom = 560 },
        [4] = new(Fairy.Queen) { Bottom = 0.02f, Zoom = 560 },
        [5] = new(new Witch()) { Bottom = 0.12f, Zoom = 500 },
        [6] = new(new Cat()) { Bottom = -0.02f, Zoom = 760 },
        [7] = new(new GloamLord()) { Bottom = 0.78f, Zoom = 300 },
        [8] = new(new Golem()) { Bottom = 0.24f, Zoom = 280, ArmsOut = 0 },
        [9] = new(new Pebble()),
        [10] = new(new Tansy()) { Bottom = 0.14f, Zoom = 530 },
        [11] = new(new Doodle()) { Zoom = 600 },
        [12] = new(new GloamDragon()) { Bottom = 0.8f, Zoom = 390, Flap = 2.4f },
        [13] = new(new LostBear()) { Bottom = 0.5f, Zoom = 440, ArmsOut = 0 },
    };

    /// <summary>
    /// The number is padded to five digits, so actor 7 becomes "drama/actor/00007/001".
    /// </summary>
    public static IEnumerable<Product> Products(string fingerprint) =>
        Actors.SelectMany(actor => PictureProducts.Sheet($"drama/actor/{actor.Key:D5}/001", fingerprint, actor.Value.Draw));
}
