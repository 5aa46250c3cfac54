using Pelvane.Drama.ViewModels;
using PvCommon.Audio;
using TaskLibrary.Channels;

namespace Pelvane.Drama.Player;

/// <summary>Plays a script: changes a scene step by step, and asks for taps and choices.</summary>
/// <param name="scene">What a view shows.</param>
/// <param name="audioPlayer">Plays music, sounds and voices.</param>
/// <param name="elementStateManager">Changes faces and buttons.</param>
public sealed class DramaPlayer(Scene scene, AudioPlayer audioPlayer, IElementStateManager elementStateManager)
{
    private readonly Channel<IReadOnlyList<Element>, Element?> _waiting = new();

    /// <summary>Raised with whatever has ended a play early, cancellations included.</summary>
    public event Action<Exception>? UnhandledException;

    public Scene Scene { get; } = scene;

    public AudioPlayer AudioPlayer { get; } = audioPlayer;

    public IElementStateManager ElementStateManager { get; } = elementStateManager;

    public bool IsPlaying { get; private set; }

    /// <summary>
    /// Takes the handler that answers for the reader: an empty list asks for any tap, a list of elements for one of them. With
    /// its token, the handler's task has to end.
    /// </summary>
    public IMessageSender<IReadOnlyList<Element>, Element?> Waiting => _waiting;

    /// <summary>Ends with the scene, however that ends.</summary>
    public async Task PlayAsync(Drama drama, CancellationToken ct)
    {
        if (IsPlaying)
        {
            throw new InvalidOperationException("DramaPlayer is playing other drama already.");
        }

        IsPlaying = true;
        try
        {
            await RunAsync(new DramaContext(drama, Scene), ct);
        }
        catch (Exception exception)
        {
            UnhandledException?.Invoke(exception);
        }
        finally
        {
            IsPlaying = false;
        }
    }

    /// <summary>Runs procedures until none is left.</summary>
    internal async Task RunAsync(DramaContext context, CancellationToken ct)
    {
        while (context.NextProcedure() is { } procedure)
        {
            Scene.Name = procedure.Name;
            Scene.Size = new Size(procedure.Width, procedure.Height);
            await RunAsync(procedure.Instruction, context, ct);
        }
    }

    internal Task RunAsync(Instruction instruction, DramaContext context, CancellationToken ct)
    {
        ct.ThrowIfCancellationRequested();
        return context.IsExitRequested ? Task.CompletedTask : instruction.RunAsync(this, context, ct);
    }

    internal Task<Element?> WaitReactionAsync(IReadOnlyList<Element> choices, CancellationToken ct) => _waiting.Receive(choices, ct);

    /// <summary>Runs something that a tap cuts short. The step has to end with its token.</summary>
    internal async Task RunSkippableAsync(Func<CancellationToken, Task> step, CancellationToken ct)
    {
        using var skip = CancellationTokenSource.CreateLinkedTokenSource(ct);
        try
        {
            await await Task.WhenAny(WaitReactionAsync([], skip.Token), step(skip.Token));
        }
        finally
        {
            // Whichever has ended takes the other along.
            skip.Cancel();
        }
    }
}
