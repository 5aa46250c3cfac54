/*
 * Each voice works from the real-time clock alone: it remembers when it began, and its position
 * and its end follow from the time that has passed since.
 */
namespace Quarn;

/// <summary>Plays nothing, in exactly the time that it would take.</summary>
public sealed class SilentDevice : ISoundDevice
{
    public ISoundVoice Play(SoundClip clip, float volume, bool isLooped) => new Voice(clip.Length, isLooped);

    private sealed class Voice(float length, bool isLooped) : ISoundVoice
    {
        private double _start = Quarn.Time.RealTime;
        private bool _isStopped;

        public float Volume { private get; set; }

        public float Time
        {
            // Seven seconds into a looped clip of three gives 1. A length of zero takes the other
            // branch, as a remainder by zero would be NaN.
            get => isLooped && length > 0 ? (float)(Passed % length) : (float)Math.Min(Passed, length);
            set => _start = Quarn.Time.RealTime - value;
        }

        public bool IsPlaying => !_isStopped && (isLooped || Passed < length);

        private double Passed => Quarn.Time.RealTime - _start;

        public void Stop() => _isStopped = true;
    }
}
