using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Leads the copies of a window template and names its parts. A window may lack any of them.</summary>
public sealed class MessageComponent : QuarnBehaviour
{
    public Text? Text { get; init; }

    /// <summary>The window's own picture, for the components of its template. Scenes leave it as it is.</summary>
    public Graphic? BackgroundImage { get; init; }

    /// <summary>Takes the colour that a scene gives the window.</summary>
    public Graphic? BackgroundColor { get; init; }

    /// <summary>Shows that the text is complete and waits for the reader.</summary>
    public QuarnObject? WaitingIcon { get; init; }
}
