namespace Quarn;

/// <summary>Told when another element, or none, becomes the selected one.</summary>
public interface IDeselectHandler
{
    void OnDeselect();
}
