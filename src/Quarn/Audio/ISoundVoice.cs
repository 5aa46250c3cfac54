namespace Quarn;

/// <summary>One playing sound.</summary>
public interface ISoundVoice
{
    float Volume { set; }

    /// <summary>Seconds from the start of the sound; setting it goes on playing from there.</summary>
    float Time { get; set; }

    /// <summary>False once the sound has ended or was stopped; true while the program is paused.</summary>
    bool IsPlaying { get; }

    void Stop();
}
