namespace Quarn;

/// <summary>Told when the player steps back while this element is selected.</summary>
public interface ICancelHandler
{
    void OnCancel();
}
