using Pelvane.Drama.ViewModels;
using PvCommon.Audio;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Hands a voice to the components on the object of its speaker's view, not to those below it.</summary>
public sealed class ElementVariableCallback(SceneView sceneView) : IElementVariableCallback
{
    public SceneView SceneView { get; } = sceneView;

    public void Send(Element? element, AudioSequencer audioSequencer)
    {
        foreach (var user in SceneView.FindView(element)?.QuarnObject.GetComponents<IAudioSequencerUser>().ToList() ?? [])
        {
            user.SetAudioSequencer(audioSequencer);
        }
    }
}
