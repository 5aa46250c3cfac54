using Pelvane.Drama.ViewModels;
using PvCommon.Audio;
using Quarn;
using TaskLibrary.Channels;

namespace Pelvane.Drama.Player;

/// <summary>Plays a script: changes a scene step by step, and asks for taps and choices.</summary>
/// <param name="scene">What a view shows.</param>
/// <param name="audioPlayer">Plays music, sounds and voices.</param>
/// <param name="elementStateManager">Changes faces and buttons. Without one, states and choices fail.</param>
/// <param name="animationProvider">Makes the changes that take time.</param>
/// <param name="dramaSelectionStateHolder">Remembers choices.</param>
/// <param name="elementVariableCallback">Hands voices to the views of their speakers.</param>
public sealed class DramaPlayer(
    Scene scene,
    AudioPlayer audioPlayer,
    IElementStateManager? elementStateManager,
    IAnimationProvider animationProvider,
    IDramaSelectionStateHolder? dramaSelectionStateHolder = null,
    IElementVariableCallback? elementVariableCallback = null)
{
    /// <summary>Between two steps of a shake.</summary>
    public const int FrameMilliseconds = 16;

    private readonly Channel<IReadOnlyList<Element>, Element?> _waiting = new();

    public DramaPlayer(Scene scene, AudioPlayer audioPlayer, IElementStateManager? elementStateManager = null)
        : this(scene, audioPlayer, elementStateManager, new DefaultAnimationProvider())
    {
    }

    public DramaPlayer(Scene scene, AudioPlayer audioPlayer, IElementStateManager? elementStateManager, IElementVariableCallback elementVariableCallback)
        : this(scene, audioPlayer, elementStateManager, new DefaultAnimationProvider(), null, elementVariableCallback)
    {
    }

    public DramaPlayer(Scene scene, AudioPlayer audioPlayer, IElementStateManager? elementStateManager, IDramaSelectionStateHolder dramaSelectionStateHolder)
        : this(scene, audioPlayer, elementStateManager, new DefaultAnimationProvider(), dramaSelectionStateHolder)
    {
    }

    /// <summary>Raised before each step.</summary>
    public event Action<Instruction>? Executing;

    /// <summary>Raised with whatever has ended a play early, cancellations included.</summary>
    public event Action<Exception>? UnhandledException;

    public Scene Scene { get; } = scene;

    public AudioPlayer AudioPlayer { get; } = audioPlayer;

    public IAnimationProvider AnimationProvider { get; } = animationProvider;

    public IElementStateManager? ElementStateManager { get; } = elementStateManager;

    public IDramaSelectionStateHolder? DramaSelectionStateHolder { get; } = dramaSelectionStateHolder;

    public IElementVariableCallback? ElementVariableCallback { get; } = elementVariableCallback;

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
            if (procedure.Width is not null || procedure.Height is not null)
            {
                Scene.Size = new Size(procedure.Width ?? Scene.Size.Width, procedure.Height ?? Scene.Size.Height);
            }

            await RunAsync(procedure.Instruction, context, ct);

            // A branch that has lost a race must not take procedures from the scene that goes on.
            ct.ThrowIfCancellationRequested();
        }
    }

    internal async Task RunAsync(Instruction instruction, DramaContext context, CancellationToken ct)
    {
        ct.ThrowIfCancellationRequested();
        if (!context.IsExitRequested)
        {
            Executing?.Invoke(instruction);
            ArgumentNullException.ThrowIfNull(instruction);
            await instruction.RunAsync(this, context, ct);
        }
    }

    internal Task<Element?> WaitReactionAsync(IReadOnlyList<Element> choices, CancellationToken ct) => _waiting.Receive(choices, ct);

    internal Task GoToStateAsync(Element element, string name, object? parameter, CancellationToken ct) =>
        ElementStateManager?.GoToStateAsync(element, name, parameter, ct)
        ?? throw new InvalidOperationException($"Give the player an {nameof(IElementStateManager)}: its scene has the state \"{name}\".");

    /// <summary>Runs something that a tap cuts short. The step has to end with its token.</summary>
    internal Task RunSkippableAsync(Func<CancellationToken, Task> step, CancellationToken ct) =>
        RaceAsync(skip => [WaitReactionAsync([], skip), step(skip)], ct);

    /// <summary>Ends with the first of several steps, however that ends, and cancels the others.</summary>
    internal async Task RaceAsync(Func<CancellationToken, IEnumerable<Task>> start, CancellationToken ct)
    {
        using var race = CancellationTokenSource.CreateLinkedTokenSource(ct);
        try
        {
            await Task.WhenAny(start(race.Token).Select(LogFailureAsync));
        }
        finally
        {
            race.Cancel();
        }

        ct.ThrowIfCancellationRequested();
    }

    /// <summary>Waits for a step whose failure doesn't end the scene.</summary>
    internal async Task LogFailureAsync(Task step)
    {
        try
        {
            await step;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"A story scene goes on without a step of its section '{Scene.Name}'");
        }
    }
}
