using Pelvane.Gloamvale.ResourceModel;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.UI;

/// <summary>Makes every dialog and page of the game known, and lets each dialog open with its sound.</summary>
public static class GameTemplates
{
    public static void Add(AssetBundle resources) =>
        FrameTemplates.Add(resources, typeof(GameTemplates).Assembly, static dialog => dialog.Object.AddComponent(
            new OpeningSound(dialog)));

    private sealed class OpeningSound(DialogBase dialog) : CommonView, IAudioConsumer
    {
        protected override void StartInternal()
        {
            base.StartInternal();
            this.Play(dialog is IOpeningSound own ? own.OpeningSound : SoundEffects.SystemOpenDialog);
        }
    }
}
