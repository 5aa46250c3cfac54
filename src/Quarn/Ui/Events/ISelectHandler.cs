namespace Quarn;

/// <summary>Told when this element becomes the selected one.</summary>
public interface ISelectHandler
{
    void OnSelect();
}
