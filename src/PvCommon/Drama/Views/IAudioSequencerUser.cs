using PvCommon.Audio;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>A component beside an element's view that follows the element's voice.</summary>
public interface IAudioSequencerUser
{
    void SetAudioSequencer(AudioSequencer audioSequencer);
}
