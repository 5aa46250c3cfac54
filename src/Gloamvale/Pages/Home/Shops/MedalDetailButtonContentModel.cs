using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>One of the medals of this part of the day.</summary>
public sealed partial class MedalDetailButtonContentModel(int index) : BindableBase
{
    /// <summary>Its place in the row.</summary>
    public int Index => index;

    /// <summary>Whether the player has taken it.</summary>
    [BindableProperty] public partial bool IsWatched { get; set; }
}
