using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Dungeon.People;

public sealed class StatusTests
{
    private readonly Status _status = new();
    private readonly List<string> _changes = [];

    public StatusTests()
    {
        _status.ObserveAdd.Subscribe(status => _changes.Add($"+{status.StatusType}"));
        _status.ObserveRemove.Subscribe(status => _changes.Add($"-{status.StatusType}"));
    }

    [Fact]
    public void OneStatusEndsAnotherOfItsGroup()
    {
        Assert.True(Apply(StatusType.LightSleep, 5));
        Assert.True(Apply(StatusType.DeepSleep, 5));
        Assert.False(Apply(StatusType.DeepSleep, 9));
        Assert.False(Apply(StatusType.Confusion, 0));

        Assert.Equal("+LightSleep -LightSleep +DeepSleep", string.Join(' ', _changes));
        Assert.Equal(5, _status.TryGetStatusRemainingTurns(StatusType.DeepSleep));
    }

    [Fact]
    public void ClearSightOutlivesBlindnessUntilItsFlagIsCleared()
    {
        Apply(StatusType.Eyewash, 10);
        Apply(StatusType.Blindness, 1);
        Assert.False(_status.Contains(StatusType.Eyewash));
        _status.ElapseTurn();
        Assert.Equal(Status.MaximumEffectiveTurns, _status.TryGetStatusRemainingTurns(StatusType.Eyewash));

        // Applied over blindness, it has come back by itself: the new length doesn't count.
        Apply(StatusType.Blindness, 5);
        Assert.True(Apply(StatusType.Eyewash, 10));
        Assert.Equal(Status.MaximumEffectiveTurns, _status.TryGetStatusRemainingTurns(StatusType.Eyewash));

        Apply(StatusType.Blindness, 5);
        _status.Clear();
        Assert.Equal([0], _status.ToInterruptionData());
    }

    [Fact]
    public void OnlyALongerStrengthReplacesAStrength()
    {
        Apply(StatusType.OffenseUp, 10);
        _status.ElapseTurn();
        Assert.False(_status.CanOverwrite(StatusType.OffenseUp, new StatusParams(10)));
        Assert.True(_status.CanOverwrite(StatusType.OffenseUp, new StatusParams(11)));

        Assert.True(Apply(StatusType.OffenseUp, 11));
        Assert.Equal(11, _status.TryGetStatusRemainingTurns(StatusType.OffenseUp));
        Assert.Equal(["+OffenseUp"], _changes);
    }

    [Fact]
    public void StatusesEndAndAreStoredInTheOrderOfTheirPlaces()
    {
        Apply(StatusType.Confusion, 2);
        Apply(StatusType.Seal, 2);
        Apply(StatusType.Stealth, 2);
        _status.Remove(StatusType.Confusion);
        _status.Remove(StatusType.Seal);
        Apply(StatusType.Invincible, 2); // takes the place of the seal
        Apply(StatusType.Shadowbind, 2);
        _changes.Clear();

        _status.ElapseTurn();
        _status.ElapseTurn();
        Assert.Equal("-Shadowbind -Invincible -Stealth", string.Join(' ', _changes));
    }

    [Fact]
    public void ARecordBringsBackWhatIsMissing()
    {
        int[] data = [64, 3, 2048, 3, 10, 6, 32768, 4, 65535, 5, 10, 1];
        _status.Restore(data);
        Assert.Equal(data, _status.ToInterruptionData());
        Assert.Equal((7, 3), (_status.TryGetStatusRemainingTurns(StatusType.DoubleSpeed), _status.CalcPoisonDamage(30)));

        _status.Restore([0, 3, 2048, 9, 10]);
        Assert.Equal(7, _status.TryGetStatusRemainingTurns(StatusType.DoubleSpeed));
    }

    [Fact]
    public void PoisonHurtsAtItsIntervals()
    {
        Apply(StatusType.PersistentPoison, 20, 3, 5, 2);
        var damages = new List<int?>();
        for (var turn = 0; turn < 7; turn++)
        {
            damages.Add(_status.CalcPoisonDamage(maxHp: turn < 4 ? 30 : 100));
            _status.ElapseTurn();
        }

        Assert.Equal([null, null, 2, null, null, 5, null], damages);
    }

    private bool Apply(StatusType type, params int[] values) => _status.Apply(type, new StatusParams(values));
}
