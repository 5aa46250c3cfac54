namespace Quarn;

public static class WorldEventExtensions
{
    extension(World world)
    {
        /// <summary>Hands pointers, keys and gamepads to the interface.</summary>
        public EventSystem Events => world.Get<EventSystem>();
    }
}
