namespace Quarn;

/// <summary>Plays sounds. The silent one only keeps time, so that a sound still ends when its length has passed.</summary>
public interface ISoundDevice
{
    /// <summary>Starts a sound at its beginning.</summary>
    ISoundVoice Play(SoundClip clip, float volume, bool isLooped);
}
