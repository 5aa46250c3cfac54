using GeneratedCommon.Common;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>Follows the player's language. Before the game runs it shows the stored one.</summary>
public abstract class LocalizationBase : TypedQuarnBehaviour
{
    /// <summary>Makes a language that of the whole game, for a control that chooses one.</summary>
    public void SetLanguageCode(LanguageCode languageCode)
    {
        LocalizationManager.SetCurrentLanguageCode(languageCode);
        OnLanguageCodeChanged(languageCode);
    }

    protected abstract void OnLanguageCodeChanged(LanguageCode languageCode);

    protected override void Awake()
    {
        base.Awake();
        LocalizationManager.Current?.LanguageCodeChanged.Subscribe(OnLanguageCodeChanged).AddTo(Disposables);
        OnLanguageCodeChanged(LocalizationManager.CurrentLanguageCode);
    }
}
