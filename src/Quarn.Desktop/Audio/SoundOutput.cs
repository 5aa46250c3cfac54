using System.Diagnostics;

namespace Quarn.Desktop;

/// <summary>
/// Carries the mixed sound to the sound card, on a thread of its own. While there is no card, the sounds run on unheard at
/// the same pace.
/// </summary>
internal sealed class SoundOutput : IDisposable
{
    private const int SampleRate = 44100;
    private const int BlockFrames = 512;

    /// <summary>About 45 ms: short enough for clicks to feel immediate, long enough for a busy machine.</summary>
    private const int BlocksAhead = 4;

    private static readonly TimeSpan SearchPause = TimeSpan.FromSeconds(3);

    private readonly Thread _thread;
    private volatile bool _isEnding;

    public SoundOutput()
    {
        _thread = new Thread(Run) { IsBackground = true, Name = "Sound", Priority = ThreadPriority.AboveNormal };
        _thread.Start();
    }

    public SoundMixer Mixer { get; } = new(SampleRate);

    public void Dispose()
    {
        _isEnding = true;
        _thread.Join();
    }

    private void Run()
    {
        Alsa.Silence();
        var block = new float[BlockFrames * 2];
        var device = Sdl.OpenSound(SampleRate, BlockFrames);
        if (device == 0)
        {
            Log.Warning("No sound card: the game runs silently until there is one.");
        }

        var clock = Stopwatch.StartNew();
        var due = TimeSpan.Zero;
        var nextSearch = SearchPause;
        while (!_isEnding)
        {
            if (device != 0 && !Sdl.IsSoundWorking(device))
            {
                Sdl.CloseSound(device);
                device = 0;
                due = nextSearch = clock.Elapsed;
            }

            if (device == 0 && clock.Elapsed >= nextSearch)
            {
                device = Sdl.OpenSound(SampleRate, BlockFrames);
                nextSearch = clock.Elapsed + SearchPause;
            }

            if (device != 0 ? Sdl.GetQueuedSound(device) < BlocksAhead * BlockFrames * 2 * sizeof(float) : clock.Elapsed >= due)
            {
                Mixer.Mix(block);
                Sdl.QueueSound(device, block);
                due += TimeSpan.FromSeconds((double)BlockFrames / SampleRate);
            }
            else
            {
                Thread.Sleep(3);
            }
        }

        Sdl.CloseSound(device);
    }
}
