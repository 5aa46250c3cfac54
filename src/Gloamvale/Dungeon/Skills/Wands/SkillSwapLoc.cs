/*
 * Moves the player and the character it hits into each other's places, under a pair of rings. Hit
 * rules out a sender that hits itself and a target whose guard holds, then chooses Swap for a
 * target of one cell or SwapQuad for a large one. A sender that is not the player gets past the
 * guard check but moves nobody and shows no message.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The player changes places with its target.</summary>
public sealed class SkillSwapLoc(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int SwapFrame = 30;

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys)
    {
        if (sender == target)
        {
            yield return sys.MessageWithWait(TermDefinition.DungeonPage.NothingHappened);
        }
        else if (target.Guard(AbilityType.NoEffectSwapLoc, sys.Random))
        {
            yield return EffectPopupResist(target, sys);
        }
        else if (sender is Player player)
        {
            yield return target.IsQuad ? SwapQuad(player, target, sys) : Swap(player, target, sys);
        }
    }

    private static IEnumerator Swap(Player player, CharacterBase target, MainSystem sys)
    {
        using var rings = new SwapRings(player, SSEffect.GetReplacement);
        using var targetRings = new SwapRings(target, SSEffect.GetReplacement);
        sys.Play(SoundEffects.EffectReplacement);
        yield return rings.WaitAnimation(SwapFrame);
        // Both cells are read before the first move, which would overwrite one of them.
        // OnPlayerDisplaced gets the cell that the player has left, once both stand in their new
        // places.
        var (from, to) = (player.Loc, target.Loc);
        player.UpdateLoc(to);
        target.UpdateLoc(from);
        sys.OnPlayerDisplaced(from);
        yield return rings.WaitAnimation();
    }

    /// <summary>A large monster leaps over the player, who lands where its nearest part was.</summary>
    private static IEnumerator SwapQuad(Player player, CharacterBase target, MainSystem sys)
    {
        if (target is not Enemy enemy || !sys.Floor.IsSameRoom(player.Loc, enemy.Loc))
        {
            yield break;
        }

        var front = enemy.Toward(player);
        var (rows, cols) = DistanceQuad(player, enemy);
        var side = (enemy.Loc - player.Loc).Sign();
        // With rows 3 and cols 0 the enemy's cell is drawn 2 rows nearer, so that its closest part
        // adjoins the player, and then goes 2 cells further along front. The player goes 3 cells
        // the other way. Max keeps an axis on which they already overlap from pushing the enemy
        // away.
        var near = new Loc(enemy.Row - side.Row * Math.Max(0, rows - 1), enemy.Col - side.Col * Math.Max(0, cols - 1));
        var enemyLoc = near.Forward(front, 2);
        var playerLoc = player.Loc.Forward(front.Opposite(), Math.Max(rows, cols));
        var ground = sys.ScanFloor(enemyLoc.Quad());
        // The landing cells may overlap those the enemy still covers, so it doesn't count as an
        // obstacle to itself. Water doesn't stop the leap; it is dealt with after landing.
        if (ground.Enemies.Any(other => other != enemy) || ground.Locs.Any(sys.IsWallCell))
        {
            yield break;
        }

        using var rings = new SwapRings(player, SSEffect.GetReplacement);
        using var enemyRings = new SwapRings(enemy, SSEffect.GetReplacement);
        yield return rings.WaitAnimation(SwapFrame);
        player.UpdateLoc(playerLoc);
        enemy.UpdateLoc(enemyLoc);
        // Rings don't follow their characters, so they are moved by hand for the rest of the clip.
        rings.SetPosition(player);
        enemyRings.SetPosition(enemy);
        yield return rings.WaitAnimation();
        if (!enemy.CanMoveWater && ground.Locs.Any(sys.IsWaterCell))
        {
            yield return sys.Warp(enemy);
        }
    }

    /// <summary>
    /// Each axis takes its own minimum, so the two may come from different cells of the enemy. An
    /// axis is 0 where one of its cells shares the player's row or column.
    /// </summary>
    private static (int Rows, int Cols) DistanceQuad(Player player, Enemy enemy) => (
        enemy.Locs.Min(loc => Math.Abs(loc.Row - player.Row)),
        enemy.Locs.Min(loc => Math.Abs(loc.Col - player.Col)));
}
