using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A control that tools can add templates to.</summary>
public interface IEditorContentFactory
{
    /// <summary>Adds a typed template, or the default one if there is none.</summary>
    void AddPrefab(Template template);
}
