using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <content>How bosses die.</content>
public sealed partial class MainSystem
{
    private const int CrystalPlateFrame = 30;
    private const float WhiteScreenScale = 100;

    /// <summary>The boss stays on the floor until its scene has played.</summary>
    public void OnBossDied(EnemyMaster master)
    {
        if (FindSecondForm(master) is not null)
        {
            ChangeGameState(GameState.DevilDied_WaitForRunningAct);
            return;
        }

        _turnEndedEventQueue.Enqueue(TurnEndedEvent.SaveBossDeathReplayData);
        ChangeGameState(GameState.BossDied_WaitForRunningAct);
    }

    private static IEnumerator FadeWhiteScreen(QuarnObject screen, float from, float to, float duration) =>
        CAction.EaseFade(screen, EaseType.OutSine, from, to, duration);

    private EnemyMaster? FindSecondForm(EnemyMaster master) =>
        master.SecondFormEnemyMasterId is { } id ? MasterGetter.FindEnemyMaster(id) : null;

    private Enemy GetDeadBoss() => _enemies.First(enemy => enemy is { IsBoss: true, Hp: 0 });

    private IEnumerator RunEventBossDied()
    {
        UpdateMinimap();
        var boss = GetDeadBoss();
        var home = Camera.Main!.Transform.Position;
        yield return DungeonEvent.FocusCamera(boss, 0.8f);
        this.Play(SoundEffects.EnemyBossDeath);
        for (var flash = 0; flash < 2; flash++)
        {
            yield return boss.Fade(0.16f, Color.White, 0, 1);
            yield return boss.Fade(0.21f, Color.White, 0.9f, 0);
        }

        yield return new WaitForSeconds(0.33f);
        yield return boss.Fade(0.33f, Color.White, 0, 0.8f);
        var screen = CreateWhiteScreen();
        try
        {
            yield return Parallel(boss.Fade(0.2f, Color.White, 0.8f, 1), FadeWhiteScreen(screen, 0, 1, 0.7f));
            yield return new WaitForSeconds(0.25f);
            boss.Visible = false;
            RemoveEnemy(boss, DeathCauseType.System);
            UpdateMinimap();
            yield return FadeWhiteScreen(screen, 1, 0, 0.8f);
        }
        finally
        {
            screen.Destroy();
        }

        yield return new WaitForSeconds(0.25f);
        yield return FollowBoss();
        UpdateMinimap();
        yield return DungeonEvent.FocusCamera(home, 0.8f);
        yield return AppearStairs();
        if (!IsBossRushDungeon)
        {
            yield return PlayBossDrama(boss.Master.BossDeathDramaId);
            if (boss.IsDevil || boss.IsDevilDragon)
            {
                _turnStartEvent = boss.IsDevil ? TurnStartEvent.WitchEventInDevilFloor : TurnStartEvent.WitchEventInDevilDragonFloor;
            }
        }

        Player.RemoveStatusAll([]);
        ChangeGameState(GameState.TurnEnding);
    }

    /// <summary>Whoever served the boss dies with it. Some can still be tamed.</summary>
    private IEnumerator FollowBoss()
    {
        Enemy[] servants = [.. _enemies.Where(enemy => !enemy.IsBoss)];
        if (servants is [])
        {
            yield break;
        }

        foreach (var servant in servants)
        {
            servant.RemoveStatusAll([StatusType.EnemyCaptureSuccessRateUp, StatusType.EnemyCaptureSuccessPromise]);
        }

        this.Play(SoundEffects.EnemyDie);
        yield return Parallel([.. servants.Select(servant => servant.PlayOneShotDamage(servant.Dir))]);
        yield return Parallel([.. servants.Select(CAction.DeadEnemy)]);
        foreach (var servant in servants)
        {
            RemoveEnemy(servant, DeathCauseType.OwnerDied);
        }

        yield return OnCaptureEnemyIfExists(isOwnerDied: true);
    }

    private IEnumerator RunEventDevilDied()
    {
        var devil = GetDeadBoss();
        var morph = StartRoutine(devil.Morph());
        devil.PlayWalkWithSpeed(devil.Dir, 0.4f);
        yield return DungeonEvent.FocusCamera(devil, 0.6f);
        if (!IsBossRushDungeon)
        {
            yield return PlayBossDrama(devil.Master.BossDeathDramaId);
        }

        yield return DevilTransform(devil, morph);
        ChangeGameState(GameState.TurnEnding);
    }

    private IEnumerator DevilTransform(Enemy devil, Routine morph)
    {
        var screen = CreateWhiteScreen();
        Enemy secondForm;
        try
        {
            yield return new WaitForSeconds(0.8f);
            morph.Stop();
            this.Play(SoundEffects.EnemyDevilTransform);
            yield return devil.FadeWhite(0.7f);
            yield return FadeWhiteScreen(screen, 0, 1, 0.7f);
            secondForm = EnemyFactory.Create(FindSecondForm(devil.Master)!, devil.Loc, DungeonSettingMaster);
            devil.Visible = false;
            secondForm.PlayWalk(devil.Dir);
            secondForm.Visible = true;
            yield return new WaitForSeconds(0.75f);
            this.Play(Musics.BgmSatanCastle2);
            yield return FadeWhiteScreen(screen, 1, 0, 0.8f);
        }
        finally
        {
            screen.Destroy();
        }

        yield return new WaitForSeconds(0.55f);
        if (!IsBossRushDungeon)
        {
            yield return PlayBossDrama(secondForm.Master.BossEncounterDramaId);
        }

        yield return DungeonEvent.FocusCamera(Player, 0.5f);
        RemoveEnemy(devil, DeathCauseType.Player);
        AddEnemy(secondForm);
    }

    private IEnumerator AppearStairs()
    {
        this.Play(SoundEffects.CrystalStairsAppearance);
        if (IsBottomFloor)
        {
            var place = Utils.SubstituteZ(_floor.StairsLoc.ToPosition(), Player.PositionZ + 0.1f);
            var crystal = Utils.CreateKinemoraQuarnObject(Global.KinemoraView, BundlePath.GetCrystalAppear(), place);
            try
            {
                var root = crystal.GetComponentInChildren<KinemoraRoot>()!;
                root.Play(new KinemoraRequest(Count: 1));
                yield return root.WaitAnimation(CrystalPlateFrame);
                _floor.ShowStairsCrystalPlate();
                yield return root.WaitAnimation();
            }
            finally
            {
                crystal.Destroy();
            }
        }

        _floor.ShowStairs();
        UpdateMinimap();
    }

    private IEnumerator PlayBossDrama(int? dramaId)
    {
        if (dramaId is { } id)
        {
            yield return PlayDungeonDrama(DramaCategory.Boss, id, default);
        }
    }

    private QuarnObject CreateWhiteScreen()
    {
        var screen = QuarnUtils.Create(BundlePath.GetWhite(), Global.KinemoraView);
        screen.Transform.Position = Utils.SubstituteZ(Player.Position, 0);
        screen.ScaleBy(WhiteScreenScale);
        screen.SetAlpha(0);
        return screen;
    }
}
