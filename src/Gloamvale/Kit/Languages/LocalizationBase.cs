using GeneratedCommon.Common;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>Follows the player's language. Before the game runs it shows the stored one.</summary>
public abstract class LocalizationBase : TypedQuarnBehaviour
{
    protected abstract void OnLanguageCodeChanged(LanguageCode languageCode);

    protected override void Awake()
    {
        base.Awake();
        LocalizationManager.Current?.LanguageCodeChanged.Subscribe(OnLanguageCodeChanged).AddTo(Disposables);
        OnLanguageCodeChanged(LocalizationManager.CurrentLanguageCode);
    }
}
