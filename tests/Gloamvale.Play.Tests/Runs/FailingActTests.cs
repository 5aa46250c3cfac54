using System.Collections;
using GeneratedCommon.ApplicationModel;
using InGame;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>An act that fails is reported and ends like any other, and the turn goes on.</summary>
public sealed class FailingActTests : IDisposable
{
    private const int MostFrames = 1000;

    private readonly RunHost _host = new(new EmptyStorage());

    [Fact]
    public void ATurnGoesOnAfterActsThatFail()
    {
        var sys = _host.System;
        _host.Start(dungeonId: 2, seed: 5);
        _host.StepUntil(() => sys.GameState == GameState.WaitInput);
        FailingAct[] acts = [new FailingRoutine(sys.Player), new FailingUpdate(sys.Player), new FailingEnd(sys.Player)];
        var failures = new List<string>();
        using var reports = Application.Current.UnhandledException.Subscribe(exception => failures.Add(exception.GetBaseException().Message));
        var turn = sys.FloorTurnCount;

        Array.ForEach(acts, sys.AddAct);
        sys.ExecutePlayerStepping();
        for (var i = 0; i < MostFrames && sys.GameState != GameState.WaitInput; i++)
        {
            _host.Loop.Step();
        }

        Assert.Equal(turn + 1, sys.FloorTurnCount);
        Assert.Equal(["routine", "update", "end"], failures);
        Assert.All(acts, act => Assert.True(act is { IsFinished: true, IsEnded: true }));
    }

    public void Dispose() => _host.Dispose();

    private abstract class FailingAct(CharacterBase actor) : Act(actor)
    {
        public bool IsEnded { get; private set; }

        protected override void OnFinished(MainSystem sys) => IsEnded = true;
    }

    private sealed class FailingRoutine(CharacterBase actor) : FailingAct(actor)
    {
        protected override IEnumerator Run(MainSystem sys)
        {
            yield return null;
            throw new InvalidOperationException("routine");
        }
    }

    private sealed class FailingUpdate(CharacterBase actor) : FailingAct(actor)
    {
        public override bool IsManualUpdate() => true;

        protected override void Update(MainSystem sys) => throw new InvalidOperationException("update");
    }

    private sealed class FailingEnd(CharacterBase actor) : FailingAct(actor)
    {
        protected override void OnFinished(MainSystem sys)
        {
            base.OnFinished(sys);
            throw new InvalidOperationException("end");
        }
    }
}
