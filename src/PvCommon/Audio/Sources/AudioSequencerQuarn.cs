namespace PvCommon.Audio.Quarn;

/// <summary>Takes its clips from the engine's resource provider.</summary>
public sealed class AudioSequencerQuarn(AudioEngineQuarn engine, IPlayList playList) : AudioSequencer(engine, playList)
{
    protected override async Task<AudioData> LoadData(ITrack track) => new AudioDataQuarn(track, await engine.LoadAsync(track));
}
