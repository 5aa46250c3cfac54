using InGame;
using Pelvane.Gloamvale;
using PvCommon.Randoms;
using Quarn;

namespace Gloamvale.Play.Tests.Life;

/// <summary>
/// Wins quickly: the hero gets the highest level, is healed before each turn and put beside whatever is to be reached. The last
/// step and every blow are made with the keys.
/// </summary>
internal sealed class Champion(MainSystem sys, HeadlessPlayer keyboard)
{
    /// <summary>An arrow counts only after a moment, in which a second one could join it.</summary>
    private const int ArrowFrames = 6;

    private static readonly (Dir Dir, Key Key)[] Arrows = [(Dir.N, Key.Up), (Dir.E, Key.Right), (Dir.S, Key.Down), (Dir.W, Key.Left)];

    /// <summary>Strikes the boss as long as there is one, and takes the stairs then.</summary>
    public void Advance()
    {
        if ((sys.GetEnemies().FirstOrDefault(static enemy => enemy.IsBoss) ?? sys.FindEnemy(sys.Floor.StairsLoc)) is { } foe)
        {
            Strike(foe);
        }
        else
        {
            keyboard.Press(Approach([sys.Floor.StairsLoc]), ArrowFrames);
        }
    }

    /// <summary>Strikes a monster that is sure to follow the hero home, as if it had been given its favourite food.</summary>
    public void Tame()
    {
        var prey = sys.GetEnemies()[0];
        prey.ForceApplyStatus(StatusType.EnemyCaptureSuccessPromise, 1);
        Strike(prey);
    }

    /// <summary>Waits beside a monster, with the last hit point.</summary>
    public void Yield()
    {
        Approach(sys.GetEnemies()[0].Locs);
        sys.Player.UpdateHp(1);
        sys.ExecutePlayerStay();
    }

    private void Strike(Enemy enemy)
    {
        Approach(enemy.Locs);
        keyboard.Press(Key.X);
    }

    /// <summary>Makes the hero fit, and face one of the cells from beside it. Returns the arrow that points there.</summary>
    private Key Approach(Loc[] cells)
    {
        var (player, levels) = (sys.Player, sys.MasterGetter.PlayerExpTable);
        while (player.Level.Value < levels.PlayerMaxLevel)
        {
            player.ForceLevelUp(levels, new XorshiftRandom(1u));
        }

        player.HealHp(player.MaxHp);
        var former = player.Loc;
        var ways = from cell in cells
                   from arrow in Arrows
                   let loc = cell.Backward(arrow.Dir)
                   where loc == former || sys.CanPlaceCharacter(loc, disallowWaterCell: true)
                   orderby loc != former
                   select (loc, arrow);
        var (place, (dir, key)) = ways.First();
        player.UpdateLoc(place);
        player.UpdateDir(dir);
        sys.OnPlayerDisplaced(former);
        return key;
    }
}
