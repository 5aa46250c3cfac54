using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

public sealed class WaterTests
{
    private const int TouchMeNot = 15;

    [Fact]
    public void TheWaterCarriesTheHeroAwayAlsoWhenWhoThrewHimInHasDied()
    {
        using var host = new RunHost(new EmptyStorage());
        host.Start(dungeonId: 2, seed: 1);
        var sys = host.System;
        host.StepUntil(() => sys.GameState == GameState.WaitInput);
        Array.ForEach(sys.ChooseEnemies(static _ => true), enemy => sys.RemoveEnemy(enemy, DeathCauseType.System));
        var (shore, dir) = sys.Floor.CollectRoomCellLocs().SelectMany(static loc => Dirs.All, static (loc, dir) => (Loc: loc, Dir: dir)).First(place =>
            sys.CanPlaceCharacter(place.Loc, disallowWaterCell: true)
            && sys.CanPlaceCharacter(place.Loc.Backward(place.Dir), disallowWaterCell: true)
            && sys.IsWaterCell(sys.FindFrontCharacter(place.Loc, place.Dir, 2).DestinationLoc));
        sys.Player.UpdateLoc(shore);
        sys.Player.ApplyStatus(StatusType.DirectAttackReflection, new StatusParams([9, 100]));
        var thrower = sys.CreateEnemyOrNull(TouchMeNot, shore.Backward(dir), dir, isActImmediately: false)!;

        sys.AddAct(new ActEnemySkillAttack(thrower, sys.Player, null, null));
        sys.ChangeGameState(GameState.Act);
        host.StepUntil(() => sys.IsPlayerStandingOnWater());
        host.StepUntil(() => sys.GameState == GameState.WaitInput);

        Assert.Equal((0, false), (thrower.Hp, sys.IsPlayerStandingOnWater()));
    }
}
