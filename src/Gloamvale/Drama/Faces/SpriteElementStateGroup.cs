namespace Pelvane.Drama.Views.Quarn;

/// <summary>The face of an actor: each state is an expression.</summary>
public sealed class SpriteElementStateGroup : ElementStateGroup
{
    private IReadOnlyList<Sprite> _sprites = [];
    private string _state = "";

    public IReadOnlyList<Sprite> GetSprites() => _sprites;

    /// <param name="sprites">All pictures on the actor's sheet.</param>
    public void SetSprites(IReadOnlyList<Sprite> sprites) => _sprites = sprites;

    public void SetFaceType(DramaActorExtensions.FaceType faceType) => OnStateChanged(faceType.ToElementStateName());

    /// <summary>The ordinary face, which blinks.</summary>
    public void SetBlink() => SetFaceType(DramaActorExtensions.FaceType.None);

    protected override void OnStateChanged(string state)
    {
        base.OnStateChanged(state);

        // What isn't a number, such as who speaks, concerns others.
        if (state != _state && int.TryParse(state, out _))
        {
            _state = state;
            DramaActorExtensions.SetFaceState(state, _sprites, Object);
        }
    }
}
