using InGame;
using Pelvane.Gloamvale;
using PvCommon.Audio;
using PvCommon.Resource;
using Quarn;

namespace Gloamvale.Play.Tests;

/// <summary>Stands for every story scene and is over at once.</summary>
internal sealed class SkippedScene : QuarnBehaviour, IDramaView
{
    public static Template Template { get; } =
        new(BundlePath.GetDramaView(), () => new QuarnObject("Scene", new RectTransform()).AddComponent(new SkippedScene()).Object);

    public Task Play(
        string? title,
        DramaLibretto libretto,
        GameSettingMasterDrama setting,
        IResourceProvider resources,
        AudioPlayer audioPlayer,
        GamePadController? gamePad,
        bool canSkip,
        CancellationToken ct) => Task.CompletedTask;
}
