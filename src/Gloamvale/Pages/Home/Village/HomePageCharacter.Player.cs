/*
 * Runs the hero as one endless routine: choose the next place, walk there, act out what stands
 * there, repeat. SetCharacterPlayer builds the figure and starts the routine; ChangeCharacter
 * stops it and builds anew. A click only sets _isPlayerTapped, which WithTaps answers, so the hero
 * flinches only during the walks and waits wrapped in it. The trip through the gate takes several
 * rounds, and Arrive tells going from returning by the place the hero came from.
 */
using System.Collections;
using System.Numerics;
using InGame;
using PvCommon;
using PvCommon.Timeline;

namespace Pelvane.Gloamvale.Pages.Home;

/// <content>The hero walks the paths, and has something to do at the end of each.</content>
public sealed partial class HomePageCharacter
{
    private const float PlayerScale = 2.5f;
    private const float PlayerSpeed = 90;
    private const float FadeSeconds = 0.2f;
    private const int DefeatPercent = 71;

    private static readonly CircleEase FadeEase = new(EasingMode.EaseIn);

    private SSCharacter _characterPlayer = null!;
    private Routine? _playerRoutine;
    private int _characterId;
    /// <summary>
    /// The direction in which the walk clip resumes after a flinch.
    /// </summary>
    private Dir _dir;
    private bool _isPlayerTapped;

    /// <summary>Lets another hero, or the same one with another hat, appear in the middle of the village.</summary>
    public void ChangeCharacter(CharacterMaster character)
    {
        // The routine goes first, so that it takes no further step on a disposed figure.
        _playerRoutine?.Stop();
        _characterPlayer.Dispose();
        SetCharacterPlayer(character, FadeSeconds);
    }

    /// <summary>Gives the hero weapon and shield, or takes them away, in the next frame.</summary>
    public async Task SetEquipmentsAsync(bool isEquip, CancellationToken ct)
    {
        await TaskHelper.DelayFrame(1, ct);
        if (!ct.IsCancellationRequested && !_characterPlayer.IsDisposed)
        {
            SetEquipments(isEquip);
        }
    }

    private void SetCharacterPlayer(CharacterMaster character, float fadeSeconds)
    {
        (_characterId, _dir, _isPlayerTapped) = (character.Id, Dir.S, false);
        _characterPlayer = SSCharacter.Create(CharacterType.HomePlayer, character.ImageId, _sprites);
        _characterPlayer.UpdateScale(new Vector3(PlayerScale, PlayerScale, 1));
        _characterPlayer.Place(VillagePaths.Home.Position);
        // SetEquipments looks the hat up by _characterId, so the id must be set before this call.
        SetEquipments(isEquip: false);
        _playerRoutine = StartRoutine(MoveCharacterPlayerIterator(fadeSeconds));
    }

    /// <summary>The hat is always worn; weapon and shield only at the dungeon's gate.</summary>
    private void SetEquipments(bool isEquip)
    {
        // Taking everything off first clears what the player has unequipped since: empty slots are
        // null, and OfType skips them below.
        _characterPlayer.RemoveWeapon();
        _characterPlayer.RemoveShield();
        _characterPlayer.RemoveHeadgear();
        ItemMaster?[] arms = isEquip ? [_items.EquippedWeapon?.ItemMaster, _items.EquippedShield?.ItemMaster] : [];
        foreach (var item in arms.Append(_items.GetEquippedHeadgear(_characterId)).OfType<ItemMaster>())
        {
            _characterPlayer.Equip(item);
        }
    }

    private IEnumerator MoveCharacterPlayerIterator(float fadeSeconds)
    {
        yield return FadeCharacter(fadeSeconds, 0, 1);
        yield return WithTaps(Wait(3));
        // Home has no path to itself, so the first draw is open to each of its three paths.
        var (previous, current) = (VillagePaths.Home, VillagePaths.Home);
        while (true)
        {
            var next = VillagePaths.ChooseNext(current, previous, CosmeticRandom.Shared);
            _dir = Walking.GetDirection(current.Position, next.Position);
            _characterPlayer.PlayWalk(_dir);
            // Equality compares the Connections arrays by reference, which works because both
            // nodes come out of VillagePaths.Nodes.
            if (next == VillagePaths.Beyond)
            {
                // He vanishes before he walks behind the gate, and on the way back shows again
                // before he sets out.
                yield return FadeCharacter(FadeSeconds, 1, 0);
            }
            else if (current == VillagePaths.Beyond)
            {
                yield return Wait(0.8f);
                yield return FadeCharacter(FadeSeconds, 0, 1);
            }

            yield return WithTaps(_characterPlayer.CreateMoveAnimation(current.Position, next.Position, PlayerSpeed));
            yield return Arrive(next, current);
            (previous, current) = (current, next);
        }
    }

    /// <summary>
    /// Node 13 is reached twice in a trip. From 12 he arms himself, and 14 is then the only way on;
    /// back from 14, draws 0 to 70 of 100 are a defeat and the other 29 a victory. At places
    /// without a landmark he rests 2 to 4 seconds, as the upper bound is exclusive.
    /// </summary>
    private IEnumerator Arrive(CharacterNode node, CharacterNode from) => node.Terminal switch
    {
        TerminalNode.Dungeon when from != VillagePaths.Beyond => GetReady(),
        TerminalNode.Dungeon => CosmeticRandom.Shared.Next(100) < DefeatPercent ? ReturnBeaten() : ReturnVictorious(),
        TerminalNode.Ranking => Picnic(),
        TerminalNode.Expedition => ReadMap(),
        TerminalNode.Item => TryWand(),
        _ => WithTaps(Wait(CosmeticRandom.Shared.Next(2, 5))),
    };

    private IEnumerator GetReady()
    {
        yield return Wait(0.5f);
        // The arms stay on through the gate until one of the two returns removes them.
        SetEquipments(isEquip: true);
        yield return Act(_characterPlayer, _characterPlayer.PlayJoy0);
        yield return Wait(1);
    }

    private IEnumerator ReturnBeaten()
    {
        yield return Wait(1);
        SetEquipments(isEquip: false);
        yield return Act(_characterPlayer, _characterPlayer.PlayDie0);
        yield return Wait(3);
        yield return Act(_characterPlayer, _characterPlayer.PlayDrink);
        yield return Wait(1);
    }

    private IEnumerator ReturnVictorious()
    {
        yield return Wait(0.5f);
        yield return Act(_characterPlayer, _characterPlayer.PlayJoy1);
        yield return Wait(1);
        SetEquipments(isEquip: false);
    }

    private IEnumerator Picnic()
    {
        yield return Wait(2);
        yield return Act(_characterPlayer, _characterPlayer.PlayEat);
        yield return Wait(0.5f);
        // A click that wakes him ends in PlayWalk(_dir), which then faces south.
        _dir = Dir.S;
        _characterPlayer.PlaySleep();
        SetEquipments(isEquip: false);
        yield return WithTaps(Wait(10), canSkip: true);
        _characterPlayer.StopAnimation();
        yield return Wait(1);
        yield return Act(_characterPlayer, _characterPlayer.PlayDrink);
        yield return Wait(0.5f);
    }

    private IEnumerator ReadMap()
    {
        yield return Wait(2);
        yield return Act(_characterPlayer, _characterPlayer.PlayRead);
        yield return Wait(1);
    }

    private IEnumerator TryWand()
    {
        yield return Wait(2);
        yield return Act(_characterPlayer, () => _characterPlayer.PlayWand(Dir.SE));
        yield return Act(_characterPlayer, () => _characterPlayer.PlayWand(Dir.SE));
        yield return Wait(1);
    }

    /// <summary>Takes one step of a routine each frame, and holds it back while the hero flinches at a click.</summary>
    /// <param name="steps">A walk or a wait.</param>
    /// <param name="canSkip">Whether a click ends the routine.</param>
    private IEnumerator WithTaps(IEnumerator steps, bool canSkip = false)
    {
        // Forgets clicks made during a clip or a fade, which do not listen for them.
        _isPlayerTapped = false;
        while (steps.MoveNext())
        {
            yield return null;
            if (_isPlayerTapped)
            {
                // Meanwhile steps is not advanced, so a walk goes on from where it halted.
                yield return TapCharacterIterator();
                if (canSkip)
                {
                    yield break;
                }
            }
        }
    }

    private IEnumerator TapCharacterIterator()
    {
        yield return Act(_characterPlayer, () => _characterPlayer.PlayDamage(Dir.S));
        yield return Wait(0.5f);
        _characterPlayer.PlayWalk(_dir);
        // Cleared only after the flinch, so clicks made during it don't start another.
        _isPlayerTapped = false;
    }

    /// <summary>
    /// Zero seconds skip the loop, and with it the division, and set the end value at once.
    /// </summary>
    private IEnumerator FadeCharacter(float seconds, float from, float to)
    {
        for (var elapsed = 0f; elapsed < seconds; elapsed += Time.DeltaTime)
        {
            _characterPlayer.SetAlpha(float.Lerp(from, to, FadeEase.Ease(elapsed / seconds)));
            yield return null;
        }

        // The loop stops before the ratio reaches 1, so the end value is set here.
        _characterPlayer.SetAlpha(to);
    }
}
