namespace Quarn;

/// <summary>Plays a clip whenever its trigger fires, and keeps named values for the clips to read. Unknown names do nothing.</summary>
public sealed class Animator(ClipAnimation clips) : QuarnBehaviour
{
    private readonly Dictionary<string, AnimationClipState> _triggers = [];
    private readonly Dictionary<string, object> _parameters = [];

    /// <summary>Raised when a trigger has fired, before its clip reads the parameters.</summary>
    public event Action? StateEntered;

    public void AddTrigger(string name, string clipName) => _triggers.Add(name, clips[clipName]);

    /// <summary>The first value, such as a float, an int or a bool, fixes the parameter's type.</summary>
    public void AddParameter<T>(string name, T value)
        where T : struct => _parameters.Add(name, value);

    /// <summary>Plays the trigger's clip from its start, also when it plays already.</summary>
    public void SetTrigger(string name)
    {
        if (_triggers.TryGetValue(name, out var clip))
        {
            StateEntered?.Invoke();
            clip.Time = clip.Speed < 0 ? clip.Length : 0;
            clips.Play(clip.Name);
        }
    }

    public object? GetParameter(string name) => _parameters.GetValueOrDefault(name);

    public void SetParameter(string name, object value)
    {
        if (GetParameter(name)?.GetType() is { } type)
        {
            _parameters[name] = type.IsInstanceOfType(value) ? value : throw new InvalidCastException($"The parameter '{name}' of {this} takes a {type.Name}, not '{value}'.");
        }
    }
}
