using System.Globalization;
using GeneratedCommon.Data;
using InGame;
using Terms = Pelvane.Gloamvale.TermDefinition.DungeonSettingDialog;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The settings that can be changed during a run. A change counts at once and is stored later.</summary>
public sealed class DungeonSettingDialogModel
{
    private readonly OptionModel _options;
    private readonly DungeonSettingContentModel _swap = new(DungeonSettingType.Swap);

    public DungeonSettingDialogModel(OptionModel options)
    {
        _options = options;
        ContentModels =
        [
            new(DungeonSettingType.FastMode),
            new(DungeonSettingType.Sound),
            new(DungeonSettingType.LeftHand),
            new(DungeonSettingType.Dash),
            new(DungeonSettingType.GamePad),
        ];
        Invalidate();
    }

    public RangeObservableCollection<DungeonSettingContentModel> ContentModels { get; }

    public bool IsUseGamePad => _options.IsUseGamePad;

    public SoundSettingDialogModel CreateSoundSetting() => new(_options);

    public void SaveClientConfig() => _options.SaveClientConfig();

    /// <summary>The volume of the voices, of which there are none, stores this setting.</summary>
    public void ToggleFastMode() => Change(() =>
    {
        _options.VoiceVolume = _options.VoiceVolume > 0 ? 0 : 1;
        Config.FastMode = _options.VoiceVolume > 0;
    });

    public void ToggleIsLeftHanded() => Change(() => _options.IsLeftHanded = !_options.IsLeftHanded);

    public void ToggleDashMode() => Change(() => _options.IsDashModeDisabled = !_options.IsDashModeDisabled);

    public void ToggleIsUseGamePad() => Change(() => _options.IsUseGamePad = !_options.IsUseGamePad);

    public void ToggleSwapButtons() => Change(() => _options.SwapButtons = !_options.SwapButtons);

    /// <summary>Brings the rows in step with the options.</summary>
    public void Invalidate()
    {
        if (_options.IsUseGamePad != ContentModels.Contains(_swap))
        {
            if (_options.IsUseGamePad)
            {
                ContentModels.Add(_swap);
            }
            else
            {
                ContentModels.Remove(_swap);
            }
        }

        foreach (var row in ContentModels)
        {
            row.Label = GetLabel(row.SettingType);
        }
    }

    private void Change(Action change)
    {
        change();
        Invalidate();
    }

    private string GetLabel(DungeonSettingType type) => type switch
    {
        DungeonSettingType.FastMode => Fill(
            Terms.FastSetting_LabelFormat,
            _options.VoiceVolume > 0 ? Terms.FastSetting_On : Terms.FastSetting_Off),
        DungeonSettingType.Sound => Terms.SoundSetting,
        DungeonSettingType.LeftHand => Fill(
            Terms.LeftHandSetting_LabelFormat,
            _options.IsLeftHanded ? Terms.LeftHandSetting_On : Terms.LeftHandSetting_Off),
        DungeonSettingType.Dash => Fill(
            Terms.DashSetting_LabelFormat,
            _options.IsDashModeDisabled ? Terms.DashSetting_Off : Terms.DashSetting_On),
        DungeonSettingType.GamePad => _options.IsUseGamePad.Format(Terms.UseGamePadFormat),
        DungeonSettingType.Swap when _options.SwapButtons => $"Ⓐ{TermDefinition.GamePadGuideDialog.GuideText11}, Ⓑ{TermDefinition.GamePadGuideDialog.GuideText10}",
        DungeonSettingType.Swap => $"Ⓐ{TermDefinition.GamePadGuideDialog.GuideText10}, Ⓑ{TermDefinition.GamePadGuideDialog.GuideText11}",
        _ => "",
    };

    private static string Fill(string format, string state) => string.Format(CultureInfo.InvariantCulture, format, state);
}
