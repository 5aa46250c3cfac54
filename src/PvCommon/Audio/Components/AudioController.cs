using PvCommon.Resource.Quarn;
using Quarn;

namespace PvCommon.Audio.Quarn;

/// <summary>Gives a scene an audio engine of its own, which plays the program's built-in sounds.</summary>
public sealed class AudioController : QuarnBehaviour
{
    /// <summary>The folder of the sounds.</summary>
    public string? ContentRoot { get; init; }

    /// <summary>Null until this component has started.</summary>
    public AudioEngineQuarn? AudioEngine { get; private set; }

    protected override void Start() =>
        AudioEngine = new AudioEngineQuarn(Object) { ResourceProvider = new QuarnResourcesResourceProvider { RootPath = ContentRoot } };
}
