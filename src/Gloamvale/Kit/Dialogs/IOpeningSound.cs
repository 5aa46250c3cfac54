using PvCommon.Audio;

namespace Pelvane.Gloamvale.UI;

/// <summary>A window that opens with a sound of its own, or with none.</summary>
internal interface IOpeningSound
{
    IPlayList? OpeningSound { get; }
}
