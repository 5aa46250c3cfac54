using GeneratedCommon.Common;

namespace Pelvane.Gloamvale;

/// <summary>Changes settings, and stores them when it closes or the game may end.</summary>
public abstract class SettingDialogBase<TModel, TResult> : ResultDialogBase<TModel, TResult>
    where TModel : class
{
    protected abstract void SaveClientConfig();

    protected override void StartInternal()
    {
        base.StartInternal();
        Closing.Subscribe(_ => SaveClientConfig()).AddTo(Disposables);
    }

    protected override void OnPause(bool isPaused)
    {
        if (isPaused && DataContext is not null && !IsClosed)
        {
            SaveClientConfig();
        }
    }
}
