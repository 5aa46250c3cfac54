namespace Quarn;

/// <summary>Plays one of its clips, each a function that shows the object at a time in seconds.</summary>
public sealed class ClipAnimation : QuarnBehaviour
{
    private readonly List<AnimationClipState> _clips = [];
    private AnimationClipState? _playing;

    public bool IsPlaying => _playing is not null;

    /// <summary>The state of a clip; without a name, of the first one.</summary>
    public AnimationClipState this[string? name] => _clips.Find(clip => string.IsNullOrEmpty(name) || clip.Name == name)
        ?? throw new KeyNotFoundException($"{this} has no clip '{name}'.");

    public void Add(string name, float length, Action<float> apply) => _clips.Add(new AnimationClipState(name, length, apply));

    /// <summary>Plays a clip from where it stands; one that has ended, from its start.</summary>
    public void Play(string? name)
    {
        _playing = this[name];
        if (_playing.HasEnded)
        {
            _playing.Time = _playing.Speed < 0 ? _playing.Length : 0;
        }

        _playing.Sample();
    }

    public void Stop() => _playing = null;

    protected override void Update()
    {
        if (_playing is not { } clip)
        {
            return;
        }

        clip.Time = Math.Clamp(clip.Time + Time.DeltaTime * clip.Speed, 0, clip.Length);
        if (clip.HasEnded)
        {
            Stop();
        }

        clip.Sample();
    }
}
