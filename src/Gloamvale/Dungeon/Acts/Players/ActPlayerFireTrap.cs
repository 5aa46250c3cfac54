using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>A trap goes off.</summary>
public sealed class ActPlayerFireTrap(Player player, FieldTrap fieldTrap, bool fromFootCommand)
    : ActPlayerTrapBase(player, fieldTrap)
{
    private bool _isSpikeTrapDeactivate;

    public override bool IsMoveNextFloorRequested => FieldTrap.Trap.IsMoveNextFloorRequested;

    public override PlayerActRecord ToPlayerActRecord() =>
        fromFootCommand ? CreateRecord(PlayerActType.FireTrapByFootCommand) : PlayerActRecord.Discard;

    protected override IEnumerator Run(MainSystem sys)
    {
        var wasVisible = FieldTrap.Visible;
        FieldTrap.OnDiscovered(Player.IsBlindness);
        sys.MessageFormat(TermDefinition.DungeonPage.ActPlayerFireTrap_StepOnFormat, MessageManager.MessageTrap(FieldTrap));
        yield return Show(sys);
        yield return FieldTrap.Trap.Use(Player, sys);
        if (sys.IsFire(FieldTrap.Trap.FailureProbability))
        {
            sys.MessageFormat(TermDefinition.DungeonPage.ActPlayerFireTrap_BrokenFormat, MessageManager.MessageTrap(FieldTrap));
            sys.RemoveFieldTrap(FieldTrap);
            sys.UpdateFieldTrapVisible();
            yield break;
        }

        _isSpikeTrapDeactivate = FieldTrap.IsSpike;
        if (!wasVisible && FieldTrap.Visible)
        {
            sys.UpdateFieldTrapVisible();
        }
    }

    protected override void OnFinished(MainSystem sys)
    {
        base.OnFinished(sys);
        FieldTrap.LastFiredTurn = sys.FloorTurnCount;
        if (_isSpikeTrapDeactivate)
        {
            sys.ReserveJob(PullSpikesIn);
        }

        sys.OnPlayerTrapFired(FieldTrap);
    }

    /// <summary>The spikes stay up for the turn in which they came out.</summary>
    private bool PullSpikesIn(int floorTurnCount)
    {
        if (FieldTrap.LastFiredTurn is not { } firedTurn || firedTurn >= floorTurnCount)
        {
            return false;
        }

        FieldTrap.PlayOff();
        return true;
    }

    private IEnumerator Show(MainSystem sys)
    {
        switch (FieldTrap)
        {
            case { IsAlerm: true }:
                sys.Play(SoundEffects.EffectAlert);
                yield return sys.ShowAlermIterator();
                break;
            case { IsSpike: true }:
                sys.Play(SoundEffects.EffectSpike);
                FieldTrap.PlayOn();
                break;
            case { IsPit: true }:
                sys.Play(SoundEffects.EffectPitfall);
                FieldTrap.PlayOn();
                break;
            case { IsHunger: true } or { IsDeepSleep: true } or { IsBlindness: true } or { IsShadowbind: true }:
                sys.Play(SoundEffects.EffectBadness);
                yield return SSEffect.SmokeSleep(Player);
                break;
            case { IsRust: true }:
                sys.Play(SoundEffects.EffectBadness);
                yield return SSEffect.SmokeRust(Player);
                break;
            case { IsMold: true }:
                sys.Play(SoundEffects.EffectBadness);
                yield return SSEffect.SmokeMold(Player);
                break;
        }
    }
}
