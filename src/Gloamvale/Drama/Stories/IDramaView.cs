using PvCommon.Audio;
using PvCommon.Resource;

namespace Pelvane.Gloamvale;

/// <summary>Leads the copies of the template called like <see cref="InGame.BundlePath.GetDramaView"/>, and plays one story scene.</summary>
public interface IDramaView
{
    /// <summary>Ends when the scene has ended, was skipped or was cancelled.</summary>
    Task Play(
        string? title,
        DramaLibretto libretto,
        GameSettingMasterDrama setting,
        IResourceProvider resources,
        AudioPlayer audioPlayer,
        GamePadController? gamePad,
        bool canSkip,
        CancellationToken ct);
}
