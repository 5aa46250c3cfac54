using System.Diagnostics;

namespace Quarn.Desktop;

/// <summary>
/// Carries the mixed sound to the sound card, on a thread of its own. Without a card, or when it goes, the sounds run on
/// unheard at the same pace.
/// </summary>
internal sealed class SoundOutput : IDisposable
{
    private const int SampleRate = 44100;
    private const int BlockFrames = 512;

    /// <summary>About 45 ms: short enough for clicks to feel immediate, long enough for a busy machine.</summary>
    private const int BlocksAhead = 4;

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
        var block = new float[BlockFrames * 2];
        var device = Sdl.OpenSound(SampleRate, BlockFrames);
        if (device == 0)
        {
            Log.Info("No sound card: the game runs silently.");
        }

        var clock = Stopwatch.StartNew();
        var due = TimeSpan.Zero;
        while (!_isEnding)
        {
            if (device != 0 && !Sdl.IsSoundWorking(device))
            {
                Sdl.CloseSound(device);
                device = 0;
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
