namespace Quarn;

/// <summary>Runs the world frame by frame, with or without a window. A new loop starts a new world and a new clock.</summary>
public sealed class FrameLoop
{
    /// <summary>After a longer pause, lost time is dropped instead of made up for.</summary>
    private const int MostStepsAtOnce = 8;

    private static readonly TimeSpan StepLength = TimeSpan.FromSeconds(1) / Time.StepsPerSecond;

    private readonly FrameClock _clock = new();
    private readonly DrawPasses _drawing;
    private readonly EventSystem _events;

    /// <summary>
    /// Time that waits to be made into steps. It starts at half a step: frames take a little more or less time than a step, and
    /// starting at zero, some frames would make no step and others two.
    /// </summary>
    private TimeSpan _owed = StepLength / 2;

    public FrameLoop()
    {
        World = World.Open();
        World.Add(new AssetBundle());
        _drawing = World.Add(new DrawPasses(World));
        _events = World.Add(new EventSystem(_drawing));
        Time.Use(_clock);
        Input.Reset();
    }

    public World World { get; }

    /// <summary>The devices to ask at the start of every frame; without any, nobody touches the program.</summary>
    public IInputSource? InputSource { get; set; }

    /// <summary>Makes as many steps as the passed time asks for, and says how many.</summary>
    public int Advance(TimeSpan passed)
    {
        _owed += passed * _clock.Speed;
        var steps = (int)Math.Min(_owed / StepLength, MostStepsAtOnce);
        for (var i = 0; i < steps; i++)
        {
            Step();
        }

        _owed = steps == MostStepsAtOnce ? StepLength / 2 : _owed - StepLength * steps;
        return steps;
    }

    public void Step()
    {
        _clock.Advance();
        Input.Read(InputSource);
        World.StartComponents();
        _clock.FireTimers();
        World.Update(FramePhase.Posted);
        _events.Process();
        World.Update(FramePhase.Update);
        World.Update(FramePhase.Driver);
        World.Routines.Step();
        World.LateUpdate();

        // What came during this frame is drawn with its contents, not empty for one frame.
        World.StartComponents();
        World.Layout.Run();
        World.ForgetDestroyed();
        _drawing.ForgetDestroyed();
    }

    /// <summary>Runs only what was posted to the main thread, so that work on other threads can end while frames stand still.</summary>
    public void RunPosted() => World.Update(FramePhase.Posted);

    /// <summary>Lists everything that the world shows now.</summary>
    public void Draw(DrawList list)
    {
        list.Reset();
        _drawing.Draw(list);
    }
}
