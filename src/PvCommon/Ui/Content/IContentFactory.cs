using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A control that chooses the template for an object by the object's type.</summary>
public interface IContentFactory
{
    /// <summary>For objects whose type has no template of its own.</summary>
    Template? ContentPrefab { get; set; }

    IReadOnlyList<Template> ContentPrefabs { get; set; }
}
