using System.Collections;
using GeneratedCommon.Tasks;
using Quarn;

namespace PvCommon.Tests.Frame;

public sealed class CheckObjectTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly QuarnObject _view = new("view");

    public static TheoryData<string, Func<Task<int>, EngineObject, Action, Task>> Chains => new()
    {
        { "Then", (task, view, call) => task.Then(_ => call(), view) },
        { "Then with result", (task, view, call) => task.Then(done => Run(call, done.Result), view) },
        { "ThenWithTask", (task, view, call) => task.ThenWithTask(_ => Task.Run(call), view) },
        { "OnSuccess", (task, view, call) => task.OnSuccess(_ => call(), view) },
        { "OnSuccess with result", (task, view, call) => task.OnSuccess(value => Run(call, value), view) },
        { "OnSuccessWithTask", (task, view, call) => task.OnSuccessWithTask(_ => Task.Run(call), view) },
    };

    [Theory]
    [MemberData(nameof(Chains))]
    public void WorkForAnObjectThatIsGoneIsSkipped(string what, Func<Task<int>, EngineObject, Action, Task> chain)
    {
        using var reports = new UnhandledExceptions();
        var calls = 0;
        _loop.StepUntilDone(chain(Task.FromResult(7), _view, () => calls++));
        Assert.True(calls == 1, what + " must run while the object is there");

        var work = new TaskCompletionSource<int>();
        var chained = chain(work.Task, _view, () => calls++);
        _view.Destroy();
        Assert.False(chained.IsCompleted);
        work.SetResult(7);
        chained.FireAndForget();
        var gone = Assert.Throws<TaskCanceledException>(() => _loop.StepUntilDone(chained));

        Assert.Equal("quarn object not exist.", gone.Message);
        Assert.Equal(1, calls);
        Assert.Empty(reports);
    }

    [Fact]
    public void ARoutineEndsWithItsObject()
    {
        _loop.Step();
        var released = false;
        var task = _view.AddComponent<View>().StartTask(Steps());
        _loop.Step(3);
        _view.Destroy();
        _loop.Step();
        Assert.True(task.IsCanceled);
        Assert.True(released);

        IEnumerator Steps()
        {
            try
            {
                while (true)
                {
                    yield return null;
                }
            }
            finally
            {
                released = true;
            }
        }
    }

    private static int Run(Action call, int value)
    {
        call();
        return value;
    }

    private sealed class View : QuarnBehaviour;
}
