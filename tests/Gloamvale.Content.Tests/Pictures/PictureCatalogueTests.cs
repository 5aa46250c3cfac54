/*
 * Compares what the game needs with what the picture build provides. One test gathers asset names,
 * largely through the game's own BundlePath, and looks for each among the products of
 * PictureBuild. The other two check the clips of effects and figures against the last frame that
 * the rules wait for. The tables here repeat names and frame numbers by hand, so a change to those
 * in the game has to be carried over.
 */
using Gloamvale.Content.Pictures;
using Gloamvale.Content.Pictures.Effects;
using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tests.Pictures;

/// <summary>What the game asks for by name must be drawn, and last as long as its rules wait.</summary>
public sealed class PictureCatalogueTests
{
    /// <summary>
    /// A null separator splits at any white space, line breaks included, so the names may be
    /// wrapped freely. Names puts the folder and the effect_ prefix before each.
    /// </summary>
    private static readonly string[] EffectNames =
        """
        smoke smoke_sleep smoke_mold smoke_rust heal hit_magic hit_portion explosion maouslash maoubeam_charge maoubeam_beam lightning lightning2
        curse blindness rise lower updown confusion seal sleep invincible capture destruct exit poison fire fire2 ice iceball gravityball remover
        replacement exchange monstorcrystal hardslash hardslash2 hardslash3 hardslash4 wideslash wideslash2 wideslash3 shootingmagic
        blow blow_critical blow_taken defeat levelup
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Each name is looked up twice, through BundlePath.GetTrap and as a picture under Images/Trap.
    /// The spelling is part of the path.
    /// </summary>
    private static readonly string[] TrapNames = ["spike", "mine", "pit", "alerm", "sleep", "hunger", "rust", "mold", "blindness", "shadowbind"];

    [Fact]
    public void EveryNameThatTheGameAsksForIsDrawn()
    {
        // Assets are compared without their extension. Only the wanted names are turned to lower
        // case below, so a product whose asset has capitals would not be found.
        var drawn = PictureBuild.Products().Select(product => Path.ChangeExtension(product.Asset, null)).ToHashSet();
        // Comparing with an empty list, rather than asserting a bool, makes a failure show the
        // names that are missing.
        Assert.Equal([], Names().Where(name => !drawn.Contains(name.ToLowerInvariant())));
    }

    /// <summary>
    /// Dungeon types, statuses and popup colours come from their enums, so a value added there is
    /// checked without a change here. OfType drops the null of a status that has no icon.
    /// </summary>
    private static IEnumerable<string> Names() =>
    [
        "Images/white", BundlePath.GetDummySprite(), BundlePath.GetBlack40x40(),
        .. Enumerable.Range(0, 7).Select(BundlePath.GetMapChipSet), BundlePath.GetTorchAnimationClip(0), BundlePath.GetTorchAnimationClip(2),
        "Images/Floor/itemset_00", BundlePath.GetGalleryThumbnailImagePath(), "Images/UI/Switch/GamePadIconAtlas", "Images/Minimap/minimap",
        BundlePath.GetPlayerCharacter(0), BundlePath.GetHeaderCharacterImagePath(0), BundlePath.GetMenuIconCharacterImagePath(0),
        .. Enum.GetValues<DungeonType>().Select(BundlePath.GetDungeonTypeImagePath),
        .. Enumerable.Range(0, 5).Select(BundlePath.GetNpcCharacter),
        .. Enum.GetValues<StatusType>().Select(BundlePath.GetStatusIcon).OfType<string>(),
        .. from color in Enum.GetValues<PopupFontColor>() from digit in Enumerable.Range(0, 10) select BundlePath.GetPopupDigit(digit, color),
        BundlePath.GetPopupMiss(), BundlePath.GetPopupWound(), BundlePath.GetPopupResist(), BundlePath.GetPopupCritical(), BundlePath.GetArrow(1), BundlePath.GetArrow(4),
        BundlePath.GetMapobjCharShadow(), BundlePath.GetMapobjCursorTurn(), BundlePath.GetStairsInBottomFloor(), BundlePath.GetCrystalAppear(), BundlePath.GetTreasureBox(0),
        .. TrapNames.Select(BundlePath.GetTrap), .. TrapNames.Select(name => "Images/Trap/trap_" + name),
        .. EffectNames.Select(name => "Kinemora/effect_specials/Prefab/effect_" + name), "Kinemora/effect_specials/effect_firebreath_Control",
        .. from family in (string[])["sword", "shield", "headgear", "arrow", "rod"] select $"Images/Kinemora/Equipment/{family}_01",
        .. from kind in (string[])["sword", "shield", "arrow", "bread", "potion", "scroll", "rod", "gold", "ring", "crystal", "ticket", "headgear", "meat", "medal"] select $"Images/Item/{kind}_01",
    ];

    /// <summary>The last frame that a rule waits for.</summary>
    [Theory]
    [InlineData("heal", 52)]
    [InlineData("curse", 60)]
    [InlineData("remover", 16)]
    [InlineData("fire", 20)]
    [InlineData("fire2", 20)]
    [InlineData("ice", 30)]
    [InlineData("gravityball", 50)]
    [InlineData("monstorcrystal", 90)]
    [InlineData("replacement", 30, 2)]
    [InlineData("exchange", 30, 2)]
    [InlineData("hardslash", 9, 8)]
    [InlineData("wideslash", 15, 8)]
    public void EffectsLastAsLongAsTheRulesWait(string name, int frame, int clips = 1)
    {
        // An effect that isn't in the table throws here, which fails the test as well.
        var sprite = Effects.All[name]();
        // Needed because Take accepts a shorter list: without this line, an effect with 3 clips
        // would pass where 8 are asked for.
        Assert.True(sprite.Clips.Count >= clips);
        // Strictly more, as the frame itself must still be reached: heal waits for frame 52 and so
        // needs at least 53 frames. Clips after the first few asked for aren't checked.
        Assert.All(sprite.Clips.Take(clips), clip => Assert.True(clip.Frames > frame, $"{clip.Name} has only {clip.Frames} frames."));
    }

    [Fact]
    public void FiguresKnowTheClipsThatTheRulesPlayAndWaitFor()
    {
        (string Clip, int Frame)[] player =
        [
            ("walk", 1), ("attack", 16), ("damage", 1), ("shoot", 10), ("sleep_0", 1), ("eat_0", 1), ("drink_0", 1), ("read_0", 1), ("joy_0", 1), ("joy_1", 1),
            ("falldown_0", 39), ("die_0", 1), ("die_1", 1), ("exit_0", 1),
        ];
        (string Clip, int Frame)[] monster = [("walk", 1), ("attack", 29), ("damage", 1), ("skil", 20), ("sleep_0", 1)];
        // Knights may fence, and giants may breathe a beam.
        (string Clip, int Frame)[] knight = [.. monster, ("kamae", 1), ("slash", 6)];
        (string Clip, int Frame)[] giant = [.. monster, ("skil", 100)];
        (string Clip, int Frame)[] breadEater = [.. monster, ("eat_0", 1)];
        (string Clip, int Frame)[] cat = [.. monster, ("scratch_0", 1), ("yawn_0", 1)];
        // Picks the list for each figure by its name, with the plain monster list for names not
        // singled out, and keeps each entry that no motion fulfils. One motion must meet all
        // conditions at once: the clip's name, enough frames, and directions exactly when the name
        // has no underscore, so walk needs them and sleep_0 must not have them. The giant's list
        // holds skil twice, and the longer wait of 100 frames decides.
        var missing = from figure in PictureBuild.Figures
                      from wanted in figure.Name switch { var name when name.StartsWith("player_") => player, "enemy_04" or "enemy_30" => breadEater, "enemy_05" => knight, "enemy_69" => giant, "npc_04" => cat, _ => monster }
                      where !figure.Motions.Any(motion => motion.Clip == wanted.Clip && motion.Frames > wanted.Frame && motion.HasDirections != wanted.Clip.Contains('_'))
                      select $"{figure.Name}: {wanted.Clip} up to frame {wanted.Frame}";
        // The query runs only here, and a failure lists figure, clip and frame for the gaps found.
        Assert.Empty(missing);
    }
}
