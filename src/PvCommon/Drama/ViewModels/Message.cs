using GeneratedCommon.Data;
using Pelvane.Drama.PrimitiveTypes;

namespace Pelvane.Drama.ViewModels;

/// <summary>A text: what is said, who says it, a choice, a narration.</summary>
public sealed partial class Message : Element
{
    /// <summary>What can be read so far.</summary>
    [BindableProperty] public partial string Text { get; set; } = "";

    /// <summary>What is still to be typed. Views leave room for it, so that no word jumps to another line while it grows.</summary>
    [BindableProperty] public partial string Rest { get; set; } = "";

    [BindableProperty] public partial bool IsTyping { get; set; }

    [BindableProperty] public partial double FontSize { get; set; } = 20;

    [BindableProperty] public partial Color TextColor { get; set; } = Color.White;

    /// <summary>Between the text and the edges of its window.</summary>
    [BindableProperty] public partial Thickness Margin { get; set; } = Thickness.Zero;

    [BindableProperty] public partial HorizontalAlignment HorizontalTextAlignment { get; set; }

    [BindableProperty] public partial VerticalAlignment VerticalTextAlignment { get; set; }

    [BindableProperty] public partial Background Background { get; set; } = new();
}
