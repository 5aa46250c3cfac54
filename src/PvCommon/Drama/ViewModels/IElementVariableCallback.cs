using PvCommon.Audio;

namespace Pelvane.Drama.ViewModels;

/// <summary>Lets what shows an element follow its voice, for instance with the lips.</summary>
public interface IElementVariableCallback
{
    /// <summary>The element is null when the script names a speaker who isn't on the stage.</summary>
    void Send(Element? element, AudioSequencer audioSequencer);
}
