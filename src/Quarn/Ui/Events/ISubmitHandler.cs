namespace Quarn;

/// <summary>Told when the player confirms while this element is selected.</summary>
public interface ISubmitHandler
{
    void OnSubmit();
}
