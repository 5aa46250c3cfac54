namespace Pelvane.Gloamvale;

/// <summary>A dialog of settings whose answer nobody asks for.</summary>
public abstract class SettingDialogBase<TModel> : SettingDialogBase<TModel, bool>
    where TModel : class;
