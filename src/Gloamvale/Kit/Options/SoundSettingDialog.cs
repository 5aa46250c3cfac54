/*
 * Ties two sliders to the music and effect volumes. Moving a slider writes to the model at once,
 * while storing waits for the base class, which calls SaveClientConfig on closing or pausing.
 */
namespace Pelvane.Gloamvale;

/// <summary>Sets the volumes.</summary>
public sealed class SoundSettingDialog : SettingDialogBase<SoundSettingDialogModel>
{
    private const float Step = 0.05f;

    public SoundSettingDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.SoundSettingDialog.Title;
        var music = frame.AddSlider(TermDefinition.SoundSettingDialog.BackgroundMusic, step: Step);
        var effects = frame.AddSlider(TermDefinition.SoundSettingDialog.SoundEffect, step: Step);
        Show(() => Model.BgmVolume, volume => music.Value = volume);
        Show(() => Model.SeVolume, volume => effects.Value = volume);
        // Model is read when the slider moves, not here, where no data context is set yet.
        music.ValueChanged += volume => Model.BgmVolume = volume;
        effects.ValueChanged += volume => Model.SeVolume = volume;
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
        FirstSelected = music;
    }

    protected override void SaveClientConfig() => Model.SaveClientConfig();
}
